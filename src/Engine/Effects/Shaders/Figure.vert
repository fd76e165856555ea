#include Figure.glsl
uniform vec4 uSun;
// What a triangle hands over costs as much as its pixels where no graphics card draws it, and there each pixel pays for every branch.
out vec4 vNormal;           // and what makes the way between light and eye as long as 1
out vec4 vEye;              // the way to the eye; how open the place is to the light
out vec4 vColor, vBelly;    // and haze; how far down the skin it lies, -2 beside it
out vec2 vLight;            // flash, glow
#ifndef PLAIN
out vec4 vLocal;            // and the place between tail and head
#endif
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
    vec3 eye = normalize(uEye.xyz - world);
    vNormal = vec4(direct(n), slot == 11 ? 0.0 : inversesqrt(2.0 + 2.0 * max(-0.9, dot(uSun.xyz, eye)))); // people's skin has no shine
    vEye = vec4(eye, mix(0.72, 1.0, smoothstep(0.0, 0.45, aPosition.y)));
    vColor = vec4(color * aMaterial.w, hazeAt(world));
    vBelly = vec4(iBelly.rgb * aMaterial.w, slot == 0 ? aSkin.x : -2.0);
    vLight = iLight.xy;
#ifndef PLAIN
    vLocal = vec4(aPosition, aSkin.y);
#endif
#ifdef FADING
    vFade = iLight.zw;
#endif
    gl_Position = seen(world);
}
