layout(location=0) in vec2 aPlace;
uniform vec4 uArea;         // left, lower edge, width and height, in parts of the viewport
uniform vec4 uPart;         // what is seen there of the picture, in the same way
out vec2 vUv;

void main() {
    vUv = uPart.xy + aPlace * uPart.zw;
    gl_Position = vec4((uArea.xy + aPlace * uArea.zw) * 2.0 - 1.0, 0.0, 1.0);
}
