// The looks of the loading screen.
public partial class LoadingScreen
{
    public class LoadingScreenParam
    {
        public Sprite backgroundUISprite;
        public SceneObject populateUIObject;            // the panel in front of the background, for example with the heroes and a hint
        public SceneObject objectToInstantiate;         // a little scene that the game's camera shows
    }

    /// A look set by a level or a script, which can only give the panel's name.
    public class LoadingScreenParamExterior
    {
        public Sprite backgroundUISprite;
        public string populateUIObject;
        public SceneObject objectToInstantiate;

        /// True for levels that have no look of their own.
        public bool IsEmpty => backgroundUISprite == null && objectToInstantiate == null && string.IsNullOrEmpty(populateUIObject);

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

    /// Changes only some parts of a look.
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

    /// Chooses the look for this scene: one set by the last level, else the scene's own, else the usual one.
    public void ConfigureLoadingScreen(string _SceneName)
    {
        if (overrideNextLoading) return;
        var level = GlobalParam.LevelDescriptorList != null ? GlobalParam.LevelDescriptorList.Find(_SceneName) : null;
        if (level is not null && level.descriptor != null && level.descriptor.loadingData is { newParams: { IsEmpty: false } own })
        {
            if (own.objectToInstantiate == null) own.objectToInstantiate = DefaultSettings.newObjectToInstantiate;
            SetNewLoadingScreenParam(own);
        }
        else SetNewLoadingScreenParam(new LoadingScreenParamExterior(DefaultSettings.newBackgroundUISprite, DefaultSettings.newPopulateUIObject, DefaultSettings.newObjectToInstantiate));
    }

    public void OverrideNextLoading() => overrideNextLoading = true;

    public void SetNewLoadingScreenParam(LoadingScreenParamExterior newParam)
    {
        SetBackground(newParam.backgroundUISprite);
        CurrentSettings.populateUIObject = FindPopulateObject(newParam.populateUIObject);
        CurrentSettings.objectToInstantiate = newParam.objectToInstantiate;
    }

    public void SetNewLoadingScreenParam(ChangeLoadingScreenParam newParam)
    {
        if (newParam.changeBackgroundUISprite) SetBackground(newParam.newBackgroundUISprite);
        if (newParam.changePopulateUIObject) CurrentSettings.populateUIObject = FindPopulateObject(newParam.newPopulateUIObject);
        if (newParam.changeObjectToInstantiate) CurrentSettings.objectToInstantiate = newParam.newObjectToInstantiate;
    }

    void SetBackground(Sprite background)
    {
        CurrentSettings.backgroundUISprite = background;
        if (img != null && background != null) img.sprite = background;
    }

    public SceneObject FindPopulateObject(string name)
    {
        foreach (var panel in allPopulateUI)
            if (panel.Name == name) return panel.associedGo;
        return null;
    }
}

/// The look that a level gives its loading screen.
public class LoadingScreenPerMapData
{
    public LoadingScreen.LoadingScreenParamExterior newParams = new();
}
