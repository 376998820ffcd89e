// One picture that goes over into another.
// blend: none
uniform sampler2D _TextureA, _TextureB;
uniform float _BlendAmount;

void main()
{
    result = mix(texture(_TextureA, uv), texture(_TextureB, uv), _BlendAmount);
}
