/// A place so dark that only the heroes' eyes are visible. Heroes come out in a different coat, and wear it for a while.
public class DarkCupboard : Behaviour
{
    const float EyeOffset = 0.9f, EyeHeight = 4.6f; // units from a hero's feet to his eyes

    public float width = 60;                        // units
    public float coatWornFor = 9;                   // seconds that the coat is worn after coming out
    public SceneObject[] eyes = [];                 // one pair for each hero, in their usual order

    readonly float[] coatWornUntil = new float[4];  // game time until which each hero wears the other coat; 0: he wears his own
    readonly int[] coatSkins = new int[4];

    public override void OnFrame()
    {
        foreach (var pair in eyes) pair.Active = false;
        foreach (var hero in PlayerNetSpawner.SpawnedPlayers)
            if (hero != null && !hero.IsDead && (uint)hero.UniquePlayerPrefabID < eyes.Length) UpdateHero(hero, hero.UniquePlayerPrefabID);
    }

    void UpdateHero(Custom2DController hero, int who)
    {
        var aside = hero.Transform.Position - Transform.Position;
        bool isInside = MathF.Abs(aside.X) < width / 2 && aside.Y is > -2 and < 30;
        if (isInside) ShowEyes(eyes[who], hero);
        if (isInside && MathF.Abs(aside.X) < width / 4)
        {
            if (coatWornUntil[who] == 0) coatSkins[who] = (hero.CurrentSkinID + 1 + who % 3) % hero.allSkinData.Length;
            coatWornUntil[who] = Clock.Now + coatWornFor;
        }
        if (coatWornUntil[who] == 0) return;
        bool isOver = Clock.Now > coatWornUntil[who];
        int coat = isOver ? SaveManager.GetSavedData().savedGameValues.GetSkinForCharacter(who) : coatSkins[who];
        hero.ChangeSkin(coat, false, false);            // in every frame, because a hero who is created again would wear his own coat
        if (isOver) coatWornUntil[who] = 0;
    }

    static void ShowEyes(SceneObject pair, Custom2DController hero)
    {
        int facing = hero.GetSpriteDirection() < 0 ? -1 : 1;
        pair.Active = true;
        pair.Transform.Position = (hero.Transform.Position + new Vector3(EyeOffset * facing, EyeHeight, 0)) with { Z = pair.Transform.Position.Z };
        pair.Transform.LocalScale = new(facing, 1, 1);
    }
}
