/*
 * Lets callers choose a sound's group by enum member; the cast passes its position, so reordering
 * StreamGroup changes the numbers.
 */
namespace Common.Infrastructure;

public static class AudioHandlerExtensions
{
    public static AudioHandler Group(this AudioHandler request, StreamGroup group) => request.Group((int)group);

    public static AudioHandler SetGroup(this AudioHandler request, StreamGroup group) => request.Group((int)group);

    public static AudioStreamContainer Container(this StreamGroup group) => AudioController.GetGroup(group);
}
