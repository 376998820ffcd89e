// The light around a character: its shape in one colour. What can be seen through has none, and neither has who fades.
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);

void main()
{
    result = vec4(_Color.rgb, 1) * _Color.a * smoothstep(0.7, 1.0, texture(_MainTex, uv).a * color.a);
}
