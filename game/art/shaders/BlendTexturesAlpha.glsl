// One picture over another, as far as it covers that.
// blend: none
uniform sampler2D _TextureA, _TextureB;

void main()
{
    vec4 over = texture(_TextureB, uv);
    result = over + texture(_TextureA, uv) * (1.0 - over.a);
}
