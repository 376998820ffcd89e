/// A character may have a second figure beside its own: a companion or a mount.
public class SecondFigures : ActorTest
{
    [Fact]
    public void ACompanionResumesItsOwnClipAfterARest()
    {
        var companion = Looks(actor.Transform);
        var shown = companion.Get<CustomAnimator>();
        companion.Get<Animator>().Play("Aside");
        Wait(0.1f);
        for (int i = 0; i < 2; i++)
        {
            Assert.Equal("Aside", shown.currentAnimName);
            Assert.True(actor.CurrentStateInfo.IsName("Rest"));
            companion.Active = false;
            companion.Active = true;
            companion.Get<Animator>().Play("Aside");
            Wait(2);
        }
    }
}
