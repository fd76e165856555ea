layout(location=0) in vec3 aPosition;
layout(location=1) in vec2 aUv;
layout(location=2) in float aPage;
layout(location=3) in vec4 aColor;
uniform mat4 uView;
out vec3 vUv;
out vec4 vColor;

void main() {
    vUv = vec3(aUv, aPage);
    vColor = aColor;
    gl_Position = uView * vec4(aPosition, 1.0);
}
