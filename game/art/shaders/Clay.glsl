// Hot clay that turns to stone from below. The two pictures have the same size; the square runs from 0 to 1.
uniform sampler2D _MainTex, _StoneTex;
uniform vec4 _HotPart = vec4(0, 0, 1, 1), _StonePart = vec4(0, 0, 1, 1);        // of their textures: a corner and the size
uniform float _Dissolve_MaskTex = 1;    // 1: hot, 2: stone

const vec3 Frost = vec3(0.92, 1.0, 0.97);

vec4 part(sampler2D picture, vec4 shown, vec2 at) { return texture(picture, shown.xy + clamp(at, 0.0, 1.0) * shown.zw); }

void main()
{
    float cold = clamp(_Dissolve_MaskTex - 1.0, 0.0, 1.0);
    float ragged = 0.09 * sin(uv.x * 41.0) + 0.06 * sin(uv.x * 23.0 + 2.0);
    float front = mix(-0.2, 1.2, cold) + ragged * (1.0 - cold) - uv.y;          // above 0 it is stone
    vec2 sway = 0.006 * vec2(sin(place.y * 0.8 + _Time.x * 2.3), sin(place.x * 0.9 + _Time.x * 1.9));
    vec4 hot = part(_MainTex, _HotPart, uv + sway);
    vec4 stone = part(_StoneTex, _StonePart, uv);
    vec4 c = mix(hot, stone, smoothstep(0.0, 0.04, front));
    float edge = cold <= 0.0 || cold >= 1.0 ? 0.0 : (1.0 - smoothstep(0.0, 0.12, abs(front))) * max(hot.a, stone.a);
    result = vec4(mix(c.rgb, Frost * max(c.a, edge), edge), max(c.a, edge)) * color;
}
