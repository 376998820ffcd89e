// Heroes and creatures: a sprite that can flash in one colour. The darkest lines take less of it, so the figure stays readable.
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
uniform vec4 _Flash = vec4(0);          // its colour, and how much of it

void main()
{
    vec4 c = texture(_MainTex, uv) * color;
    float light = smoothstep(0.25, 0.5, max(c.r, max(c.g, c.b)) / max(c.a, 0.001));
    c.rgb = mix(c.rgb, _Flash.rgb * c.a, _Flash.a * mix(0.25, 1.0, light));
    result = c * vec4(_Color.rgb * _Color.a, _Color.a);
}
