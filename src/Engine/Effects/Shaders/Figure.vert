#include Figure.glsl
out vec3 vNormal, vColor, vWorld, vLocal, vBelly;
out vec4 vLight;
out vec3 vSkin;             // tone, place between tail and head, whether it is skin

void main() {
    vec3 p = aPosition, n = aNormal;
    pose(p, n);
    vLocal = aPosition;
    vWorld = place(p);
    vNormal = direct(n);
    int slot = int(aMaterial.x + 0.5);
    vec3 color = paint(slot), other = slot == 7 ? iAccent.rgb * 1.1 + 0.22 : iBelly.rgb;
    vColor = (slot == 0 ? color : mix(color, other, aSkin.x)) * aMaterial.w;
    vBelly = iBelly.rgb * aMaterial.w;
    vSkin = vec3(aSkin, slot == 0 ? 1.0 : 0.0);
    vLight = iLight;
    gl_Position = seen(vWorld);
}
