in vec4 vColor;
in vec2 vUv;
uniform sampler2D uAtlas;
out vec4 oColor;

#ifdef MASKED
uniform sampler2D uMask;
uniform vec4 uMaskU, uMaskV, uMaskArea;

float masked() {
    vec3 pixel = vec3(gl_FragCoord.xy, 1.0);
    vec2 at = vec2(dot(uMaskU.xyz, pixel), dot(uMaskV.xyz, pixel));
    if (any(lessThan(at, uMaskArea.xy)) || any(greaterThan(at, uMaskArea.zw))) return 0.0;
    return texture(uMask, at).a;
}

void main() { oColor = texture(uAtlas, vUv) * vColor * masked(); }
#else
// Nothing may join this: a picture times a colour is what software renderers draw several times as fast.
void main() { oColor = texture(uAtlas, vUv) * vColor; }
#endif
