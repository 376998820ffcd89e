// Light that falls on what lies behind it: pale things grow paler, the dark stays dark.
// blend: multiply
uniform sampler2D _MainTex;

void main()
{
    result = vec4((texture(_MainTex, uv) * color).rgb, 0);
}
