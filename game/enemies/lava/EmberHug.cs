/// When an ember touches somebody, it hugs him for a moment, and is happy with that for a while.
public class EmberHug : Behaviour
{
    public string clip = "Attack";
    public float contentFor = 1.4f;                             // seconds for which it then hurts nobody

    LavaMonsterBehavior ember;
    float contentUntil;                                         // game time

    Collider Touch => ember.Fight.attackColliders.attackCol;

    public override void OnEnabled() => contentUntil = 0;

    public override void OnFrame()
    {
        if (ember == null) ember = Get<LavaMonsterBehavior>();
        if (ember.Fight.HitSomethingThisAttack)
        {
            (ember.Fight.HitSomethingThisAttack, contentUntil) = (false, Clock.Now + contentFor);
            ember.AnimatorPlay(clip);
            ember.Rest(contentFor);
        }
        bool isOpen = Clock.Now >= contentUntil;
        if (Touch.Enabled != isOpen) Touch.Enabled = isOpen;
    }
}
