layout(location=0) in vec3 aPosition;
layout(location=1) in vec2 aUv;
#include View.glsl
out vec2 vUv;

void main() {
    vUv = aUv;
    gl_Position = seen(aPosition);
}
