#include View.glsl
#include Wave.glsl
layout(location=0) in vec3 aPosition;
layout(location=1) in vec3 aNormal;
layout(location=2) in vec4 aMaterial;     // paint, part, swing, light
layout(location=3) in vec4 iRowX;         // the figure's place, as three rows of a matrix
layout(location=4) in vec4 iRowY;
layout(location=5) in vec4 iRowZ;
layout(location=6) in vec4 iWings;        // lift, beat, phase; tail sway
layout(location=7) in vec4 iLimbs;        // tail phase, head pitch, head roll, step
layout(location=8) in vec4 iFace;         // eyes open, eyes slanted, look aside; outline width
layout(location=9) in vec4 iLight;        // flash, glow, crumbled, alpha
layout(location=10) in vec4 iBody;        // colours
layout(location=11) in vec4 iBelly;
layout(location=12) in vec4 iAccent;
uniform vec4 uNeck, uShoulder, uTail, uEyes;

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
        d.y = d.y * iFace.x - d.x * side * iFace.y;
        d.x += iFace.z * (aMaterial.x > 4.5 && aMaterial.x < 5.5 && aMaterial.w < 1.1 ? 0.0 : 1.0);
        p = eye + d;
    }
    if (part == 1 || part == 7) {
        vec3 d = p - uNeck.xyz;
        d.yz = turn(d.yz, iLimbs.y);
        d.xy = turn(d.xy, iLimbs.z);
        n.yz = turn(n.yz, iLimbs.y);
        n.xy = turn(n.xy, iLimbs.z);
        p = uNeck.xyz + d;
    } else if (part == 2 || part == 3) {
        float side = part == 3 ? 1.0 : -1.0;
        float angle = (iWings.x + iWings.y * wave(iWings.z - swing * 1.6)) * side;
        vec3 root = vec3(uShoulder.x * side, uShoulder.yz);
        p.xy = root.xy + turn(p.xy - root.xy, angle);
        n.xy = turn(n.xy, angle);
    } else if (part == 4) {
        float angle = iWings.w * swing * wave(iLimbs.x - swing * 2.5);
        p.xz = uTail.xz + turn(p.xz - uTail.xz, angle);
        n.xz = turn(n.xz, angle);
    } else if (part == 5 || part == 6) {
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
    if (slot == 7) return mix(vec3(0.30, 0.18, 0.38), iAccent.rgb, 0.55);
    return vec3(0.96, 0.78, 0.42);
}
