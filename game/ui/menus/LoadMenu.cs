/// A list of levels or checkpoints to jump to.
// later: listing them, and loading the chosen one.
public class LoadMenu : Behaviour
{
    public SceneObject loadButton;          // a template
    public Transform content;

    [Runtime] public bool showCheckpoints;  // of one level, in place of the levels

    /// One button for each text, which hands on the parameter that the text stands for.
    public void SetButtons<TParam>(string[] texts, Action<TParam> onclick, Dictionary<string, TParam> parameters)
    {
        foreach (var child in content) child.Object.Active = false;
        while (content.ChildCount < texts.Length) Copy(loadButton, content);
        for (int i = 0; i < texts.Length; i++)
        {
            string text = texts[i];
            var button = content.Child(i).Get<Button>();
            button.RemoveListeners();
            button.Clicked += () => PlayerUI.GetPlayerUI().GenericButtonDone();
            button.Clicked += () => onclick(parameters[text]);
            button.GetBelow<Text>(true).text = text;
            button.Object.Active = true;
        }
    }
}
