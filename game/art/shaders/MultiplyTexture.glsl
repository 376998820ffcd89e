// A picture made darker or lighter.
// blend: none
uniform sampler2D _MainTex;
uniform float _Multiply = 1;

void main()
{
    vec4 c = texture(_MainTex, uv);
    result = vec4(c.rgb * _Multiply, c.a);
}
