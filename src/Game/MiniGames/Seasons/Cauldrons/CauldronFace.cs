/*
 * Two countdowns, one for the eyes and one for the mouth, lose the frame's time in each update,
 * and their signs decide which picture of each pair is active.
 */
namespace Game.MiniGames.Seasons.Cauldrons;

/// <summary>The face of a cauldron, which blinks and opens its mouth for candy.</summary>
sealed class CauldronFace : Component
{
    const float BlinkSeconds = 0.14f;

    Node eyes = null!, lids = null!, smile = null!, mouth = null!;
    /// <summary>
    /// Seconds until the lids close, and until the mouth does. Open keeps the longer time, so a
    /// short call can't cut off a long one.
    /// </summary>
    float nextBlink = 2, shuts;

    protected override void OnCreate()
    {
        Node Part(string picture) => CauldronScene.Art.Put(Node, picture, order: CauldronDepth.Face).Node;
        (eyes, lids, smile, mouth) = (Part("eyes-open"), Part("eyes-shut"), Part("mouth"), Part("mouth-open"));
        // Without this, both pictures of each pair would be active until the first update.
        Show();
    }

    /// <summary>Opens the mouth for some seconds.</summary>
    public void Open(float seconds) => shuts = MathF.Max(shuts, seconds);

    protected override void OnUpdate()
    {
        nextBlink -= Time.Delta;
        // The lids are shut from 0 down to -0.14; only then is a new wait drawn, which opens the
        // eyes again.
        if (nextBlink < -BlinkSeconds) nextBlink = Chance.Range(1.5f, 4);
        shuts -= Time.Delta;
        Show();
    }

    void Show()
    {
        (eyes.Active, lids.Active) = (nextBlink > 0, nextBlink <= 0);
        (smile.Active, mouth.Active) = (shuts <= 0, shuts > 0);
    }
}
