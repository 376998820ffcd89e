/// Changes a hero's animations when he passes the mirror, and changes them back when he passes it again.
public class ClipMirror : Behaviour
{
    public class ReplacedClip
    {
        public Clip usualClip;
        public List<Clip> replacements = [];            // one clip for each hero
    }

    public ReplacedClip[] replacedClips = [];

    public override void OnTriggerEnter(Contact contact)
    {
        if (contact.Other.Layer != Layers.Player || !contact.Other.GetAbove<PlayerControllerCustom>().Is(out var hero)
            || PlayerNetSpawner.SlotOf(hero.playerIdInputs) is not { } slot || slot.spawnedPlayer != hero) return;
        var clips = PlayerOverrideAnimationManager.singleton;
        bool wasChanged = clips.overrideByPlayer[slot.index].Count > 0;
        clips.ReinitOverrideAnimForPlayerIndex(slot.index);
        if (!wasChanged)
        {
            foreach (var change in replacedClips) clips.AddPlayerOverrideAnimation(hero, change.usualClip, change.replacements);
            clips.AppplyOverrideAnimForIndex(slot.index);
        }
        Audio.Fire(PlayerUI.UI_PlayerInfo_Switch);
    }
}
