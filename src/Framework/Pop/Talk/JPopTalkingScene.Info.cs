namespace ROzuredura;

public sealed partial class JPopTalkingScene
{
    public enum ButtonType { NoButton, TwoButton }

    /// <summary>One message; what is empty is not shown.</summary>
    public sealed record MessageInfo(string message, string animationName = "", string subText = "", Sprite? subIcon = null);

    /// <summary>One scene of a script: a model, its messages, and a choice at the end if there are two buttons.</summary>
    public sealed class PopTalkingSceneItemInfo
    {
        public ButtonType buttonType;
        public string title = "";
        public required List<MessageInfo> messageInfo_List;
        public string prefabPath = "";
        public Vector3 position, rotation, scale = Vector3.One;
        public bool showCloseButton;
        public string confirmButtonText = "", subButtonText = "";
        public Action? onConfirmButtonClicked, onSubButtonClicked, onCloseButtonClicked;

        /// <summary>Seconds until an unanswered message goes on by itself.</summary>
        public float lifeTime = 20;

        /// <summary>A box of the caller's own; none keeps to the usual one.</summary>
        public JPopTalkingSceneItem? customJTalkingSceneItem;
    }
}
