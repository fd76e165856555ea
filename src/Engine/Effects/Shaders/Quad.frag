in vec3 vUv;
in vec4 vColor;
uniform sampler2DArray uAtlas;
uniform vec4 uMaskU, uMaskV, uMaskArea;
out vec4 oColor;

float masked() {
    if (uMaskV.w == 0.0) return 1.0;
    vec3 pixel = vec3(gl_FragCoord.xy, 1.0);
    vec2 at = vec2(dot(uMaskU.xyz, pixel), dot(uMaskV.xyz, pixel));
    if (any(lessThan(at, uMaskArea.xy)) || any(greaterThan(at, uMaskArea.zw))) return 0.0;
    return texture(uAtlas, vec3(at, uMaskU.w)).a;
}

void main() {
    oColor = texture(uAtlas, vUv) * vColor * masked();
}
