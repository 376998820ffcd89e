/// Turns the fight layer of the level's music up, and down again when it is deactivated.
public class FightMusicActivable : Activable
{
    public override void Activate() => Audio.Fire("Music_Fight_On");
    public override void Deactivate() => Audio.Fire("Music_Fight_Off");
}
