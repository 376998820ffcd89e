// Keeps what is bright enough to glow.
// blend: none
uniform sampler2D _MainTex;

void main()
{
    result = vec4(clamp(texture(_MainTex, uv).rgb * 3.0 - 2.1, 0.0, 1.0), 1);
}
