// Light on what lies behind it: whatever is brighter already stays as it is.
// blend: lighten
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);

void main() { result = vec4((texture(_MainTex, uv) * color * _Color).rgb, 0); }
