// Blurs along one direction.
// blend: none
uniform sampler2D _MainTex;
uniform vec4 _Way;              // one pixel's step in the texture, and the blur's width in pixels

void main()
{
    float width = max(_Way.z, 0.01);
    vec4 sum = texture(_MainTex, uv);
    float weights = 1.0;
    // Two neighbours at once: the card blends them when it reads between them.
    for (float i = 1.0; i < width * 2.5; i += 2.0)
    {
        float near = exp(-i * i / (2.0 * width * width)), far = exp(-(i + 1.0) * (i + 1.0) / (2.0 * width * width));
        float both = near + far;
        vec2 step = _Way.xy * (i + far / both);
        sum += (texture(_MainTex, uv + step) + texture(_MainTex, uv - step)) * both;
        weights += both * 2.0;
    }
    result = sum / weights;
}
