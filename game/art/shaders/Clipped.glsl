// A sprite that ends at a height of the world.
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
uniform float _yClip = 1000000;

void main()
{
    result = texture(_MainTex, uv) * color * vec4(_Color.rgb * _Color.a, _Color.a) * step(place.y, _yClip);
}
