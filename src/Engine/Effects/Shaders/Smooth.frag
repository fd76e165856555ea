in vec2 vUv;
uniform sampler2D uPicture;
out vec4 oColor;

// Figures have dark outlines, so nothing counts as the brightest.
float brightness(vec4 color) { return dot(color, vec4(0.3, 0.6, 0.1, -1.0)) + 1.0; }
float brightness(float right, float up, vec2 pixel) { return brightness(texture(uPicture, vUv + pixel * vec2(right, up))); }

// The steps of an edge become ramps: a pixel is mixed with its neighbours along the edge, never across it.
void main() {
    vec2 pixel = 1.0 / vec2(textureSize(uPicture, 0));
    oColor = texture(uPicture, vUv);
    float here = brightness(oColor);
    vec4 corners = vec4(
        brightness(-0.5, 0.5, pixel), brightness(0.5, 0.5, pixel), brightness(-0.5, -0.5, pixel), brightness(0.5, -0.5, pixel));
    float least = min(here, min(min(corners.x, corners.y), min(corners.z, corners.w)));
    float most = max(here, max(max(corners.x, corners.y), max(corners.z, corners.w)));
    if (most - least < 0.1) return;
    vec2 along = vec2(corners.z + corners.w - corners.x - corners.y, corners.x + corners.z - corners.y - corners.w);
    along = clamp(along / (min(abs(along.x), abs(along.y)) + 0.03), -4.0, 4.0) * pixel;
    vec4 near = (texture(uPicture, vUv - along / 6.0) + texture(uPicture, vUv + along / 6.0)) * 0.5;
    vec4 far = near * 0.5 + (texture(uPicture, vUv - along / 2.0) + texture(uPicture, vUv + along / 2.0)) * 0.25;
    float mixed = brightness(far);
    oColor = mixed < least || mixed > most ? near : far;
}
