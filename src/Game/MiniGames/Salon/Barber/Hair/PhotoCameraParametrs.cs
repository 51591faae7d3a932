namespace Game.MiniGames.Salon.Barber.Hair;

/// <summary>Where the photo camera stands for one hairstyle, and half the height of what it sees.</summary>
sealed record CameraParametrs(int hairIndex, Vector2 position, float size);

/// <summary>Frames the hairstyle that was chosen.</summary>
sealed class PhotoCameraParametrs : Component
{
    public required Camera photoCamera { get; init; }

    /// <summary>Of several for one hairstyle, the last counts. Without any, the camera stays as it is.</summary>
    public required IReadOnlyList<CameraParametrs> parametrs { get; init; }

    public void SetParametrs()
    {
        if (parametrs.LastOrDefault(one => one.hairIndex == BarberController.Visit.hairNewIndex) is not { } framing) return;
        (photoCamera.Node.WorldPosition, photoCamera.Size) = (framing.position, framing.size);
    }
}
