namespace Common.Infrastructure;

/// <summary>A doll that the save file knows by the number of its look.</summary>
public interface ISavedDoll
{
    int GetSkinIndex();
}
