/// A veil of darkness in front of a stretch of a level. A small light surrounds each hero and each unlit lamp. Lit lamps make large pools of light.
public class Gloom : Behaviour, IChecked
{
    const int MostHeroes = 4, MostLamps = 6;        // the shader has a pool of light for each
    const float FadeSpeed = 2.5f;                   // a lamp needs 1 / `FadeSpeed` seconds to reach its full light

    static readonly int poolsId = Shader.PropertyId("_Pools");      // the shader has pools of light only for materials with this value, as most veils need none
    [KeepOnReset] static readonly int[] lightPoolIds = [.. Enumerable.Range(0, MostHeroes + MostLamps).Select(i => Shader.PropertyId("_Pool" + i))];

    [Needed] public Renderer veil;
    public ClipActivable[] lamps = [];
    public SceneObject[] embers = [];               // each shines while it is switched on; six at most, including the lamps
    public Vector2 flameOffset;                     // the place of the light, measured from its lamp
    public Vector2 heroLight = new(9, 0.7f), unlitLampLight = new(6, 0.55f), litLampLight = new(19, 1), emberLight = new(9, 1);  // reach in units; share of the darkness that the light removes

    readonly float[] lampBrightness = new float[MostLamps];
    Material material;

    public override void OnStart()
    {
        veil.SharedMaterial = material = new(veil.SharedMaterial);
        material.Set(poolsId, 1f);
    }

    public override void OnLateFrame()
    {
        var heroes = PlayerNetSpawner.SpawnedPlayers;
        for (int i = 0; i < MostHeroes; i++)
            material.Set(lightPoolIds[i], i < heroes.Count && heroes[i] != null ? Pool(heroes[i].GetCenterPosition().Flat(), heroLight) : Vector4.Zero);
        for (int i = 0; i < lamps.Length; i++)
        {
            lampBrightness[i] = Math.Clamp(lampBrightness[i] + (lamps[i].IsActivated ? FadeSpeed : -FadeSpeed) * Clock.Delta, 0, 1);
            material.Set(lightPoolIds[MostHeroes + i], Pool(lamps[i].Transform.Position.Flat() + flameOffset, Blend(unlitLampLight, litLampLight, lampBrightness[i] * (2 - lampBrightness[i]))));
        }
        for (int i = 0; i < embers.Length; i++)
            material.Set(lightPoolIds[MostHeroes + lamps.Length + i], embers[i].ActiveInHierarchy ? Pool(embers[i].Transform.Position.Flat(), emberLight) : Vector4.Zero);
    }

    static Vector4 Pool(Vector2 at, Vector2 light) => new(at.X, at.Y, light.X, light.Y);

    public IEnumerable<Mistake> SetupMistakes()
    {
        if (lamps.Length + embers.Length > MostLamps) yield return new(nameof(lamps), $"and embers are more than {MostLamps} together: use two veils");
    }
}
