#include Figure.glsl
// Four at a time: what a triangle hands over costs as much as its pixels where no graphics card draws it.
out vec4 vNormal, vColor, vWorld, vLocal, vBelly;   // and the pattern's strength, haze, flash, glow, what has crumbled
#ifdef FADING
out float vAlpha;
#endif

void main() {
    vec3 p = aPosition, n = aNormal;
    pose(p, n);
    vec3 world = place(p);
    int slot = int(aMaterial.x + 0.5);
    vNormal = vec4(direct(n), slot == 0 ? 1.0 : 0.0);
    vColor = vec4(paint(slot) * aMaterial.w, hazeAt(world));
    vWorld = vec4(world, iLight.x);
    vLocal = vec4(aPosition, iLight.y);
    vBelly = vec4(iBelly.rgb * aMaterial.w, iLight.z);
#ifdef FADING
    vAlpha = iLight.w;
#endif
    gl_Position = seen(world);
}
