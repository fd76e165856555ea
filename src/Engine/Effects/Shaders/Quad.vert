layout(location=0) in vec3 aPosition;
layout(location=1) in vec2 aUv;
layout(location=2) in vec4 aColor;
uniform mat4 uView;
out vec4 vColor;          // first: Mesa 22 mixes up whatever it multiplies a picture with otherwise
out vec2 vUv;

void main() {
    vUv = aUv;
    vColor = aColor;
    gl_Position = uView * vec4(aPosition, 1.0);
}
