#include Haze.glsl
in vec2 vUv;
in float vHaze;
uniform sampler2D uPicture;
out vec4 oColor;

// The way runs once along the middle; what lies beside it goes on for ever, there and back.
float across(float place) {
    const float rim = 0.48, reach = 0.2;
    float side = abs(place), beyond = mod(max(0.0, side - rim), 2.0 * reach);
    return sign(place) * (min(side, rim) - min(beyond, 2.0 * reach - beyond));
}

void main() { oColor = vec4(haze(texture(uPicture, vec2(across(vUv.x - 0.5) + 0.5, vUv.y)).rgb, vHaze), 1.0); }
