// What a loading screen shows.
public partial class LoadingScreen
{
    public class LoadingScreenParam
    {
        public Sprite backgroundUISprite;
        public SceneObject populateUIObject;            // the panel in use
        public SceneObject objectToInstantiate;         // a little scene that the game's camera shows
    }

    /// The same from outside the screen, with the panel by its name.
    public class LoadingScreenParamExterior
    {
        public Sprite backgroundUISprite;
        public string populateUIObject;
        public SceneObject objectToInstantiate;

        public LoadingScreenParamExterior() { }

        public LoadingScreenParamExterior(Sprite background, string panel, SceneObject template) =>
            (backgroundUISprite, populateUIObject, objectToInstantiate) = (background, panel, template);

        public void ApplyNewParams(ChangeLoadingScreenParam newParam)
        {
            if (newParam.changeBackgroundUISprite) backgroundUISprite = newParam.newBackgroundUISprite;
            if (newParam.changePopulateUIObject) populateUIObject = newParam.newPopulateUIObject;
            if (newParam.changeObjectToInstantiate) objectToInstantiate = newParam.newObjectToInstantiate;
        }
    }

    /// Changes some of it and leaves the rest.
    public class ChangeLoadingScreenParam
    {
        public bool changeBackgroundUISprite, changePopulateUIObject, changeObjectToInstantiate;
        public Sprite newBackgroundUISprite;
        public string newPopulateUIObject;
        public SceneObject newObjectToInstantiate;
    }

    public class PopulateUI
    {
        public string Name;
        public SceneObject associedGo;
    }
}

/// The look that a level gives its loading screen.
public class LoadingScreenPerMapData
{
    public LoadingScreen.LoadingScreenParamExterior newParams = new();
}
