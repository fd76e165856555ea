in vec3 vUv;
in vec4 vColor;
uniform sampler2DArray uAtlas;
out vec4 oColor;

void main() {
    oColor = texture(uAtlas, vUv) * vColor;
}
