#include View.glsl
layout(location=0) in vec2 aPlace;      // across from -1 to 1, along from 0 to 1
uniform vec4 uFloor;                    // middle, height, first row, length
uniform vec4 uTile;                     // half the width, width and length of the picture, the middle of the way
out vec2 vUv;
out float vHaze;

void main() {
    vec3 world = vec3(uFloor.x + aPlace.x * uTile.x, uFloor.y, uFloor.z + aPlace.y * uFloor.w);
    vUv = vec2((world.x - uTile.w) / uTile.y + 0.5, -world.z / uTile.z);
    vHaze = hazeAt(world);
    gl_Position = seen(world);
}
