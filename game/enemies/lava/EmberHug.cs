/// When an ember touches somebody, it hugs him for a moment, and is happy with that for a while.
public class EmberHug : Behaviour
{
    public string clip = "Attack";
    public float restTime = 1.4f;                               // seconds after a hug in which the ember hurts nobody

    LavaMonsterBehavior ember;
    float restUntil;                                            // game time

    Collider Touch => ember.Fight.attackColliders.attackCol;

    public override void OnEnabled() => restUntil = 0;

    public override void OnFrame()
    {
        if (ember == null) ember = Get<LavaMonsterBehavior>();
        if (ember.Fight.HitSomethingThisAttack)
        {
            (ember.Fight.HitSomethingThisAttack, restUntil) = (false, Clock.Now + restTime);
            ember.AnimatorPlay(clip);
            ember.Rest(restTime);
        }
        bool isOpen = Clock.Now >= restUntil;
        if (Touch.Enabled != isOpen) Touch.Enabled = isOpen;
    }
}
