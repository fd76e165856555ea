#include Figure.glsl
out vec3 vNormal, vColor, vWorld, vLocal, vBelly;
out vec4 vLight;
out float vPattern;

void main() {
    vec3 p = aPosition, n = aNormal;
    pose(p, n);
    vLocal = aPosition;
    vWorld = place(p);
    vNormal = direct(n);
    int slot = int(aMaterial.x + 0.5);
    vColor = paint(slot) * aMaterial.w;
    vBelly = iBelly.rgb * aMaterial.w;
    vPattern = slot == 0 ? 1.0 : 0.0;
    vLight = iLight;
    gl_Position = seen(vWorld);
}
