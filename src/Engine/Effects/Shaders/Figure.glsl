#include View.glsl
#include Wave.glsl
layout(location=0) in vec3 aPosition;
layout(location=1) in vec3 aNormal;
layout(location=2) in vec4 aMaterial;     // paint, part, swing, light
layout(location=3) in vec2 aSkin;         // tone, place between tail and head
layout(location=4) in vec4 iRowX;         // the figure's place, as three rows of a matrix
layout(location=5) in vec4 iRowY;
layout(location=6) in vec4 iRowZ;
layout(location=7) in vec4 iWings;        // lift, beat, phase; tail sway
layout(location=8) in vec4 iLimbs;        // tail phase, head pitch, head roll, step
layout(location=9) in vec4 iFace;         // eyes open, eyes slanted, look aside; outline width
layout(location=10) in vec4 iLight;        // flash, glow, crumbled, alpha
layout(location=11) in vec4 iBody;        // colours; how far the mouth is open, how much eyes arch, time for what hovers
layout(location=12) in vec4 iBelly;
layout(location=13) in vec4 iAccent;
uniform vec4 uNeck, uShoulder, uTail, uEyes; // W of the second is the mouth's hinge, of the last half the height of an eye

vec2 turn(vec2 p, float angle) {
    float s = wave(angle), c = wave(angle + 1.5707963);
    return vec2(c * p.x - s * p.y, s * p.x + c * p.y);
}

void pose(inout vec3 p, inout vec3 n) {
    int part = int(aMaterial.y + 0.5);
    float swing = aMaterial.z;
    if (part == 7) {
        float side = p.x < 0.0 ? -1.0 : 1.0;
        vec3 eye = vec3(uEyes.x * side, uEyes.yz);
        vec3 d = p - eye;
        float aside = d.x * side, open = iFace.x;
        bool isLight = aMaterial.w > 1.1, isWhite = aMaterial.x > 4.5 && aMaterial.x < 5.5;
        // Closed eyes are one dark line: whatever lies on it hides behind it.
        if (isLight || aMaterial.x > 6.5) d *= smoothstep(0.16, 0.36, open);
        else if (isWhite) d *= mix(0.8, 1.0, smoothstep(0.12, 0.32, open));
        d.y = d.y * open + iBelly.w * (uEyes.w * 0.6 - aside * aside / uEyes.w);
        if (iFace.y != 0.0) d.y = min(d.y, uEyes.w * (1.0 - abs(iFace.y) * 1.15) + aside * iFace.y * 1.7);
        if (!isWhite || isLight) d.xz += iFace.z * vec2(0.87, -0.50 * side);
        p = eye + d;
    }
    if (part == 8) { // a jaw opens so little that it need not turn
        p.y -= iBody.w * (p.z - uShoulder.w);
        n.z += iBody.w * n.y;
    }
    // Renderers without a graphics card walk through every branch: each plane has one turn, whoever takes it.
    bool isHead = part == 1 || part == 7 || part == 8, isWing = part == 2 || part == 3;
    float side = part == 2 ? -1.0 : 1.0, bend = part == 1 ? 1.0 - swing : 1.0; // a neck bends, a head turns
    if (isHead) {
        p.yz = uNeck.yz + turn(p.yz - uNeck.yz, iLimbs.y * bend);
        n.yz = turn(n.yz, iLimbs.y * bend);
    }
    if (isHead || isWing || part == 10) {
        vec2 middle = isHead ? uNeck.xy : isWing ? vec2(uShoulder.x * side, uShoulder.y) : vec2(0.0, swing);
        float angle = isHead ? iLimbs.z * bend : isWing ? (iWings.x + iWings.y * wave(iWings.z - swing * 1.6)) * side : iAccent.w;
        p.xy = middle + turn(p.xy - middle, angle);
        n.xy = turn(n.xy, angle);
    }
    if (part == 4 || part == 9) {
        vec2 middle = part == 4 ? uTail.xz : vec2(0.0);
        float angle = part == 4 ? iWings.w * swing * wave(iLimbs.x - swing * 2.5) : 0.18 * wave(iAccent.w);
        p.xz = middle + turn(p.xz - middle, angle);
        n.xz = turn(n.xz, angle);
        if (part == 9) p.y += 0.04 * wave(2.0 * iAccent.w + swing);
    }
    if (part == 5 || part == 6) {
        float step = part == 5 ? iLimbs.w : -iLimbs.w;
        p.z += step;
        p.y += max(0.0, step) * 0.7;
    }
}

vec3 place(vec3 p) { return vec3(dot(iRowX, vec4(p, 1.0)), dot(iRowY, vec4(p, 1.0)), dot(iRowZ, vec4(p, 1.0))); }
vec3 direct(vec3 n) { return normalize(vec3(dot(iRowX.xyz, n), dot(iRowY.xyz, n), dot(iRowZ.xyz, n))); }

vec3 paint(int slot) {
    if (slot == 0) return iBody.rgb;
    if (slot == 1) return iBelly.rgb;
    if (slot == 2) return iAccent.rgb;
    if (slot == 3) return vec3(0.98, 0.90, 0.72);
    if (slot == 4) return vec3(0.13, 0.09, 0.17);
    if (slot == 5) return vec3(1.0);
    if (slot == 6) return mix(iBody.rgb, vec3(1.0, 0.42, 0.46), 0.65);
    if (slot == 7) return iAccent.rgb * iAccent.rgb * 0.35 + vec3(0.05, 0.02, 0.08);
    if (slot == 9) return vec3(0.50, 0.13, 0.22);
    if (slot == 10) return vec3(0.99, 0.96, 0.90);
    if (slot == 11) return vec3(1.0, 0.87, 0.76);
    return vec3(0.96, 0.78, 0.42);
}
