// How fast a limb moves: the meshes carry it in place of a texture's places.
// blend: none
void main()
{
    result = vec4(uv, 0, 1);
}
