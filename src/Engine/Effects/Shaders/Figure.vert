#include Figure.glsl
// Four at a time: what a triangle hands over costs as much as its pixels where no graphics card draws it.
out vec4 vNormal, vColor, vWorld, vLocal, vBelly;   // and the place between tail and head (-1 beside the skin), haze, flash, glow, tone
#ifdef FADING
out vec2 vFade;             // what has crumbled, alpha
#endif

void main() {
    vec3 p = aPosition, n = aNormal;
    pose(p, n);
    vec3 world = place(p);
    int slot = int(aMaterial.x + 0.5);
    vec3 color = paint(slot), other = slot == 7 ? iAccent.rgb * 1.1 + 0.22 : iBelly.rgb;
    if (slot != 0) color = mix(color, other, aSkin.x);
    vNormal = vec4(direct(n), slot == 0 ? aSkin.y : -1.0);
    vColor = vec4(color * aMaterial.w, hazeAt(world));
    vWorld = vec4(world, iLight.x);
    vLocal = vec4(aPosition, iLight.y);
    vBelly = vec4(iBelly.rgb * aMaterial.w, aSkin.x);
#ifdef FADING
    vFade = iLight.zw;
#endif
    gl_Position = seen(world);
}
