namespace Game.MiniGames.Kitchen.Popcorn.Items;

static class Sliding
{
    const string Sound = "SFX_whoosh_1";

    /// <summary>Lets a thing wait outside the stage, from where it slides in to the place where it stands now.</summary>
    public static RetractableGameObject WaitOutside(this Node thing, Vector2 way, float seconds)
    {
        var slide = thing.Add(new RetractableGameObject
        {
            ShowPosition = thing.Position, HiddenPosition = thing.Position + way, Duration = seconds, DeactivateOnHide = true,
            ShowSound = Sound, HideSound = Sound,
        });
        slide.SetOnHidePos();
        return slide;
    }
}
