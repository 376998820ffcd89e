using Tavik.Visual;

/// Rattles when a hero lands nearby, which gives away that something is inside.
public class RattleOnLanding : UpdateOnVisible
{
    public float reach = 14;
    [Needed] public ClipPlayer player;
    public string clip = "Rattle";
    [AudioEvent] public string sound = "";

    int airborneHeroBits;                       // one bit for each hero, set while he is in the air

    public override void UpdateVisible()
    {
        var heroes = PlayerNetSpawner.SpawnedPlayers;
        int before = airborneHeroBits;
        airborneHeroBits = 0;
        for (int i = 0; i < heroes.Count; i++)
        {
            if (heroes[i] == null) continue;
            if (!heroes[i].IsGrounded) airborneHeroBits |= 1 << i;
            else if ((before & 1 << i) != 0 && Vector2.Distance(heroes[i].GetRigidPosition(), Transform.Position.Flat()) < reach) Rattle();
        }
    }

    void Rattle()
    {
        if (player.IsPlaying) return;
        player.Play(clip);
        Audio.Fire(sound, Object);
    }
}
