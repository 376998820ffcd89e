/// Turns the hero whom it is made for into one of his other forms, for nothing. He is himself again when he bursts or lands, or gets too high.
public class FormPlate : Behaviour
{
    const float TakesOff = 1;                           // seconds in which he may still touch the ground
    const float Rests = 2;                              // seconds: whoever falls back onto it goes on as himself

    public PlayerPrefabType hero;
    public int form;                                    // of his, counted from 0
    public string change = "", changeBack = "";         // how he shows it, if not as always
    public float ceiling = 60;                          // units above the plate
    public float hiccupsEvery;                          // seconds; 0: never
    public bool endsOnGround;

    TransformationManager forms;                        // while somebody is out
    float restsUntil;
    (int form, bool costs, bool byButton) own;

    public override void OnTriggerEnter(Contact contact)
    {
        if (forms != null || Clock.Now < restsUntil || !contact.Other.GetAbove<PlayerControllerCustom>().Is(out var body) || body.isTransformation || !body.IsPlayerPrefabType(hero) || PlayerNetSpawner.IsFriend(body)) return;
        if (!body.TransformationManager.Is(out var found) || found.IsTransformed || found.IsInTransitionTransform_In || found.IsInTransitionTransform_Out) return;
        forms = found;
        own = (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl);
        (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl) = (form, false, false);
        body.GoInTransformation();
        if (change != "") body.AnimatorPlay(change);
        forms.skipTransitionAnimForPlayerWhenOut = changeBack != "";
        Run(Accompany());
    }

    IEnumerator<Wait> Accompany()
    {
        while (forms != null && !forms.IsTransformed && forms.IsInTransitionTransform_In) yield return Wait.NextFrame;
        float time = 0, hiccup = hiccupsEvery;
        for (; forms != null && forms.IsTransformed; time += Clock.Delta)
        {
            var body = forms.Live;
            if (hiccupsEvery > 0 && time > hiccup)
            {
                hiccup += hiccupsEvery;
                body.SendMessageToStateMachine(PlayerStateMachineMessage.Deflate, null);
            }
            bool isDown = endsOnGround && time > TakesOff && body.IsGrounded;
            if (isDown || body.GetPosition().Y > Transform.Position.Y + ceiling) body.GoOutOfTransformation();
            yield return Wait.NextFrame;
        }
        if (forms != null && changeBack != "") forms.Hero.AnimatorPlay(changeBack);
        GiveBack();
    }

    void GiveBack()
    {
        restsUntil = Clock.Now + Rests;
        if (forms == null) return;
        (forms.TransformationIndex, forms.consumeRessource, forms.inputTransformationControl) = own;
        forms.skipTransitionAnimForPlayerWhenOut = false;
        forms = null;
    }

    public override void OnDisabled() => GiveBack();
}
