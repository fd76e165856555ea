// A parabola in place of sin: software renderers compute the real one for each vertex and pixel apart.
float wave(float x) {
    x = fract(x * 0.15915494 + 0.5) * 2.0 - 1.0;
    float y = 4.0 * x * (1.0 - abs(x));
    return 0.225 * (y * abs(y) - y) + y;
}
