namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>The photo camera's place for one hairstyle, and half the height of what it sees.</summary>
sealed record CameraParametrs(int hairIndex, Vector2 position, float size);

/// <summary>Frames the chosen hairstyle for the photo.</summary>
sealed class PhotoCameraParametrs : Component
{
    public required Camera photoCamera { get; init; }

    /// <summary>
    /// The places of the camera. If there are several for one hairstyle, the last counts. For a style without one, the camera stays as it
    /// is.
    /// </summary>
    public required IReadOnlyList<CameraParametrs> parametrs { get; init; }

    public void SetParametrs()
    {
        if (parametrs.LastOrDefault(one => one.hairIndex == BarberController.Visit.hairNewIndex) is not { } framing) return;
        (photoCamera.Node.WorldPosition, photoCamera.Size) = (framing.position, framing.size);
    }
}
