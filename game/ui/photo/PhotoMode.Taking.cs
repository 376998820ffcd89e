// A photo is a PNG file from the moment it is taken. Players can share it, save it to their gallery or throw it away.
public partial class PhotoMode
{
    const string Album = "Brondelix";

    public SceneObject takePictureButton, showPhotoGroup;
    public Image photoImage;
    public CanvasGroup[] messages = [];         // kept out of photos, such as the one that says where the last photo hangs

    bool cancelShowPhotoButtonDown;
    string imgName = "";
    Routine capture;

    public void CaptureScreenshot()
    {
        if (capture.IsRunning) return;
        Audio.Fire(UI_CaptureScreenshot);
        capture = Run(HideUIAndCaptureScreenshot());
    }

    IEnumerator<Wait> HideUIAndCaptureScreenshot()
    {
        ToggleUI(false);
        takePictureButton.SetActive(false);
        ShowMessages(false);
        yield return Wait.NextFrame;
        yield return Wait.EndOfFrame;
        string path = ScreenPhoto.Take();
        ShowMessages(true);
        imgName = Path.GetFileName(path);
        sharer.photoModePicturePath = path;
        yield return Wait.NextFrame;
        if (ScreenPhoto.TryRead(path, out var photo))
        {
            Log.Info("PHOTO : " + path);
            photoImage.texture = photo;
            showPhotoGroup.SetActive(true);
            yield return Wait.Until(() => cancelShowPhotoButtonDown);
        }
        else ToastManager.Toast(Languages.Translate("Photo/Lost"));
        PutPhotoAway();
    }

    void PutPhotoAway()
    {
        cancelShowPhotoButtonDown = false;
        ShowMessages(true);
        showPhotoGroup.SetActive(false);
        if (photoImage.texture != null) DestroyNow(photoImage.texture);
        photoImage.texture = null;
        takePictureButton.SetActive(true);
        ToggleUI(true);
    }

    void ShowMessages(bool shown)
    {
        foreach (var message in messages) message.alpha = shown ? 1 : 0;
    }

    /// Shows or hides the buttons and the settings. The photo's logo and frame stay.
    public void ToggleUI(bool toggle)
    {
        (uiCanvasGroup.takesInput, uiCanvasGroup.alpha) = (toggle, toggle ? 1 : 0);
        hideUI = !toggle;
    }

    /// Throws away the photo on show. Copies that were shared or saved to the gallery stay.
    public void CancelShowPhoto()
    {
        if (!showPhotoGroup.Active || cancelShowPhotoButtonDown) return;
        Input.ConsumePresses();
        Audio.Fire(Sounds.menu_cancelLightSoundEvent);
        cancelShowPhotoButtonDown = true;
        Discard();
    }

    void Discard()
    {
        string path = sharer.photoModePicturePath;
        bool exists = File.Exists(path);
        try
        {
            if (exists) File.Delete(path);
        }
        catch (Exception error) when (AtomicFile.IsDiskError(error)) { exists = false; }
        if (exists) Log.Info("!!!! Deleting picture at " + path);
        else
        {
            Log.Info("!!!! couldnt delete");
            Log.Info("!!!! path is " + path);
            Log.Info("!!!! exists ? " + File.Exists(path));
        }
    }

    // Called when photo mode ends. If the HUD is removed while a photo is still shown, that photo is thrown away.
    void ForgetPhoto()
    {
        if (!capture.IsRunning) return;
        capture.Stop();
        if (showPhotoGroup.Active) Discard();
        PutPhotoAway();
    }

    public void Share()
    {
        if (showPhotoGroup.Active) sharer.SharePhotoMode();
    }

    public void SavePhotoToGallery()
    {
        if (!showPhotoGroup.Active) return;
        Log.Info($"!!!! Saving photo at {sharer.photoModePicturePath} to gallery");
        PlatformManager.Current.Gallery.Save(sharer.photoModePicturePath, Album, imgName, OnPhotoSaveSuccess);
    }

    void OnPhotoSaveSuccess(string error)
    {
        if (!string.IsNullOrEmpty(error)) return;
        Audio.Fire(UI_CaptureScreenshot);
        bool hasWords = Languages.TryTranslate("Mobile/SavePhoto", out _);
        ToastManager.Toast(hasWords ? Languages.Format("Mobile/SavePhoto", PlatformManager.Current.Gallery.FolderOf(Album)) : "Saved !");
    }
}
