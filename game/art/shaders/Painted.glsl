// A painting that is seen only where light has come.
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
uniform vec4 _Lit;              // x, y, how far the light has come, and how much of it is left

void main()
{
    float within = 1.0 - smoothstep(_Lit.z - 0.8, _Lit.z, distance(place.xy, _Lit.xy));
    result = texture(_MainTex, uv) * color * vec4(_Color.rgb * _Color.a, _Color.a) * within * _Lit.w;
}
