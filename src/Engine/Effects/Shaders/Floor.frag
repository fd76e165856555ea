#include Haze.glsl
in vec2 vUv;
in float vHaze;
uniform sampler2D uPicture;
out vec4 oColor;

#ifdef BEYOND
// Comes in softly over the rim of the land beside the way.
void main() {
    float strength = smoothstep(0.45, 0.495, abs(vUv.x - 0.5));
    oColor = vec4(haze(texture(uPicture, vUv).rgb, vHaze), 1.0) * strength;
}
#else
// The way runs once along the middle; what lies beside it goes on, there and back.
float across(float place) {
    const float rim = 0.48, reach = 0.2;
    float side = abs(place), beyond = mod(max(0.0, side - rim), 2.0 * reach);
    return sign(place) * (min(side, rim) - min(beyond, 2.0 * reach - beyond));
}

void main() { oColor = vec4(haze(texture(uPicture, vec2(across(vUv.x - 0.5) + 0.5, vUv.y)).rgb, vHaze), 1.0); }
#endif
