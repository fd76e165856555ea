#include Figure.glsl
uniform vec4 uSun;          // where the light comes from; the height of the ground
out float vAlpha;

void main() {
    vec3 p = aPosition, n = aNormal;
    pose(p, n);
    p = place(p);
    p.xz -= uSun.xz / uSun.y * (p.y - uSun.w) * 0.85;
    vAlpha = iLight.w * (1.0 - iLight.z);
    gl_Position = uView * vec4(p.x, uSun.w, p.z, 1.0);
}
