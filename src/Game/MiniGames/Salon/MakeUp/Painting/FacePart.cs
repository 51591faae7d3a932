namespace Game.MiniGames.Salon.MakeUp.Painting;

/// <summary>Something on the face that takes another look.</summary>
/// <param name="Part">Of the doll's looks.</param>
/// <param name="Colours">Of its looks, by their numbers.</param>
/// <param name="Slots">In which it is seen.</param>
/// <param name="Middle">In pixels of the doll's art from her chin.</param>
/// <param name="Radius">Of its tool, in the same pixels.</param>
/// <param name="Height">What the camera sees of the stage while it is painted.</param>
/// <param name="Tool">Its picture; its coloured tip is a picture of its own.</param>
sealed record FacePart(string Part, string[] Colours, string[] Slots, Vector2 Middle, float Radius, float Height, string Sound, string Tool)
{
    /// <summary>It lies on the lids, which are closed for it. Nobody has it by nature.</summary>
    public bool IsOnLids { get; init; }

    /// <summary>How she looks without it.</summary>
    public string Bare => IsOnLids ? "" : Part + "_basic";

    /// <summary>With the pad instead, which has no colour of its own.</summary>
    public FacePart Cleaned => this with { Tool = "pad", Sound = "sfx_clean_up_face" };

    /// <summary>Beside the panel, which is wider than the bar.</summary>
    public ActionCameraPreset View(Client client) =>
        ActionCameraPreset.Around(client.Doll.BoneToWorld("head", Middle) + new Vector2(0.1f * Height, 0), new Vector2(1.33f, 1) * Height);
}
