#include Figure.glsl
uniform vec4 uScreen;       // width and height in pixels, pixels of the outline
out vec3 vColor;
out float vAlpha, vHaze;

void main() {
    vec3 p = aPosition, n = aNormal;
    pose(p, n);
    vec3 world = place(p);
    vec4 at = seen(world);
    vec2 outward = normalize((uView * vec4(direct(n), 0.0)).xy + vec2(1e-5));
    at.xy += outward * uScreen.z * iFace.w / uScreen.xy * 2.0 * at.w;
    vColor = mix(iBody.rgb * iBody.rgb * vec3(0.30, 0.20, 0.34), vec3(0.13, 0.07, 0.17), 0.55);
    vColor = mix(vColor, vec3(1.0), iLight.x * 0.5);
    vAlpha = iLight.w * (1.0 - smoothstep(0.0, 0.3, iLight.z));
    vHaze = hazeAt(world);
    gl_Position = at;
}
