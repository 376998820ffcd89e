// Light in the air: brightens what lies behind it, never beyond white.
// blend: screen
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);

void main()
{
    vec4 c = texture(_MainTex, uv) * color;
    result = vec4(c.rgb * _Color.rgb * _Color.a, 0);
}
