/// What is heard in the title's menu while nobody presses a button.
public class TitleSounds : FlowTest
{
    [Fact]
    public void EffectsThatAreMadeInAdvanceStaySilent()
    {
        Resources.LoadRequired<SoundLibrary>("Sounds");
        var fired = new List<string>();
        Boot();
        Audio.EventFired += (name, _, _) => fired.Add(name);
        GameLoop.RunFor(20);
        Assert.Equal(12, PrefabPool.GetInstance()[Brondelix.Content.PickupEffects.PipTaken].available.Count);
        Assert.Empty(fired);
        Assert.Equal("Lanterns", Sounds.Heard());
    }
}
