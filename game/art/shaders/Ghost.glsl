// An after-image or a shadow of a character: its outline in one colour, with as much of its picture as is wanted.
uniform sampler2D _MainTex;
uniform vec4 _Color = vec4(1);
uniform float _Fade = 1;
uniform float _TextureFade = 0.5;

void main()
{
    vec4 picture = texture(_MainTex, uv);
    result = mix(picture, picture.aaaa, _TextureFade) * color * vec4(_Color.rgb * _Color.a, _Color.a) * _Fade;
}
