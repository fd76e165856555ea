in vec3 vUv;
in vec4 vColor;
uniform sampler2DArray uAtlas;
out vec4 oColor;

#ifdef MASKED
uniform vec4 uMaskU, uMaskV, uMaskArea;

float masked() {
    vec3 pixel = vec3(gl_FragCoord.xy, 1.0);
    vec2 at = vec2(dot(uMaskU.xyz, pixel), dot(uMaskV.xyz, pixel));
    if (any(lessThan(at, uMaskArea.xy)) || any(greaterThan(at, uMaskArea.zw))) return 0.0;
    return texture(uAtlas, vec3(at, uMaskU.w)).a;
}
#else
float masked() { return 1.0; }
#endif

void main() { oColor = texture(uAtlas, vUv) * vColor * masked(); }
