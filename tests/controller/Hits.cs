/// Effects of hits on a body, and of ice and slide zones.
public class HitsAndIce : BodyTest
{
    [Fact]
    public void AFreezeHoldsABodyInTheAirForItsTime()
    {
        Wait(0.1f);
        hero.StartFreezeCoroutines(0, 0.2f, 1, false);
        hero.StartFreezeCoroutines(0, 5, 1, false);                 // ignored: it is too early for another one
        Assert.Equal(0, hero.GetGravityFactor(0, true));
        // Outlasts the first freeze of 0.2 s but not the second of 5 s, so a body that is still
        // frozen would show that the second was accepted.
        Wait(0.25f);
        Assert.False(hero.Frozen);
        Assert.Equal(1, hero.GetGravityFactor(0, true));
    }

    [Fact]
    public void AFrozenAnimationCarriesOnAfterItsTime()
    {
        hero.Animator = new SceneObject("Graphics", hero.Transform).Add<Animator>();
        // The first number is the animation's time; the second, used in the test above, is the
        // body's.
        hero.StartFreezeCoroutines(0.2f, 0, 1, false);
        Wait(0.15f);
        Assert.Equal(0, hero.Animator.speed);
        Wait(0.1f);
        Assert.Equal(1, hero.Animator.speed);
    }

    [Fact]
    public void BodiesKeepSlidingOnIce()
    {
        Floor(-20, 100);
        Floor(100, 400).Add<GroundSlipperyInfo>();
        // Returns the way covered in the second after the stick is let go. The second of running
        // before it isn't counted, so both grounds are compared by their sliding alone.
        float Slide(float from)
        {
            hero.SetPosition(new(from, 0, 0));
            Stick(1);
            Wait(1);
            Stick(0);
            float start = At.X;
            Wait(1);
            return At.X - start;
        }
        float onGrass = Slide(0), onIce = Slide(150);
        Assert.True(onIce > 4 * onGrass, $"{onIce} {onGrass}");
    }

    [Fact]
    public void ASlideEndsWhenItsZoneIsGone()
    {
        int left = 0;
        // Counts the messages that concern this hero, so that a second report of the same end
        // would show.
        EventManager.AddListener(CustomMessage.PlayerLeaveSlide, who => left += ReferenceEquals(who, hero) ? 1 : 0);
        var zone = new SceneObject("Slide") { Layer = Layers.SlideZone, Tag = "SlideTrigger" };
        zone.Add<CircleCollider>().IsTrigger = true;
        zone.Transform.Position = new(5, 0, 0);
        Floor(-50, 50);
        hero.Slide = true;
        Wait(3);
        Assert.Equal((true, 0), (hero.Slide, left));
        // The zone goes while the hero is in it, so he doesn't leave it by moving. The slide must
        // end all the same, or he would slide on for good.
        zone.Active = false;
        Wait(5);
        Assert.Equal((false, 1), (hero.Slide, left));
    }

    [Fact]
    public void CooldownsAreReadyWhenTheirTimeIsUp()
    {
        // A cooldown that was not started counts as not ready. ResetDodgeTimer leads back to this
        // state; it doesn't make the dodge available.
        Assert.False(hero.IsDodgeTimerGood());
        hero.InitDodgeTimer(1);
        Wait(0.9f);
        Assert.False(hero.IsDodgeTimerGood());
        Wait(0.2f);
        Assert.True(hero.IsDodgeTimerGood());
        hero.ResetDodgeTimer();
        Frame();
        Assert.False(hero.IsDodgeTimerGood());
    }
}
